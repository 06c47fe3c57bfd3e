namespace Brisolo.Content;

/// <summary>Counters where guests order, one for each grade, with the register at the left of whoever sells.</summary>
static class Counters
{
    const float Width = 3.2f;
    const float Depth = 0.9f;
    const float Height = 0.95f;

    internal static LookBook Looks { get; } = new(
        "Counter",
        [(shape, theme) => Striped(shape, theme.Main, Palette.White, Palette.Wood)],
        [(shape, _) => Shop(shape)],
        [(shape, _) => Grand(shape)]);

    internal static void Define()
    {
        Looks.Define();
        Models.Add("CashRegister", CashRegister);
        Models.Add("Tray", Tray);
    }

    static void Striped(Shape shape, Color main, Color second, Color top)
    {
        const int Stripes = 12;
        float stripe = (Width - 0.12f) / Stripes;
        shape.Paint(Palette.DarkWood).Box(new(0, 0, 0), new(Width - 0.1f, 0.14f, Depth - 0.16f), 0.02f);
        for (int i = 0; i < Stripes; i++)
        {
            float x = (i + 0.5f - (Stripes / 2f)) * stripe;
            shape.Paint(i % 2 == 0 ? main : second).Box(new(x, 0.1f, 0), new(stripe, Height - 0.18f, Depth - 0.08f), 0.015f);
        }

        Top(shape, top);
    }

    /// <summary>Glass in front, a rail to lean on, a lamp above.</summary>
    static void Shop(Shape shape)
    {
        shape.Paint(Palette.Iron).Box(default, new(Width - 0.1f, 0.14f, Depth - 0.16f), 0.02f)
            .Paint(Palette.Coral.Shade(0.9f), Palette.Coral, 0.1f, 0.9f).Box(new(0, 0.1f, 0), new(Width - 0.04f, Height - 0.18f, Depth - 0.06f), 0.1f)
            .Paint(Palette.Glass).Box(new(0.3f, 0.3f, 0.38f), new(1.9f, 0.42f, 0.08f), 0.03f)
            .Paint(Palette.Cream).Row(5, new(0.34f, 0, 0), bun => bun.Dome(new(0.3f, 0.36f, 0.42f), 0.11f, 0.1f))
            .Paint(Palette.Gold).Tube(0.025f, 0.05f, new(-1.5f, 0.22f, 0.42f), new(-1.5f, 0.22f, 0.52f), new(1.5f, 0.22f, 0.52f), new(1.5f, 0.22f, 0.42f));
        Top(shape, Palette.White);
    }

    static void Grand(Shape shape)
    {
        shape.Paint(Palette.Gold).Box(default, new(Width, 0.12f, Depth - 0.06f), 0.03f)
            .Paint("#3B4672", "#56659C", 0.1f, 0.9f).Box(new(0, 0.1f, 0), new(Width - 0.04f, Height - 0.18f, Depth - 0.06f), 0.12f)
            .Paint(Palette.Gold).Row(4, new(0.76f, 0, 0), panel => panel.Box(new(0, 0.24f, 0.4f), new(0.6f, 0.5f, 0.05f), 0.03f))
            .Paint("#6C7CB8").Row(4, new(0.76f, 0, 0), panel => panel.Box(new(0, 0.29f, 0.41f), new(0.5f, 0.4f, 0.05f), 0.03f))
            .Paint(Palette.Gold).Row(4, new(0.76f, 0, 0), panel => panel.At(new(0, 0.49f, 0.46f), front => front
                .Turn(new(90, 0, 0), star => star.Prism(default, 0.015f, 0.004f, Outline.Star(5, 0.13f, 0.06f)))));
        Top(shape, "#FFFFFF");
        shape.Paint(Palette.Gold).Box(new(0, Height - 0.11f, 0), new(Width + 0.1f, 0.05f, Depth + 0.08f), 0.02f);
    }

    static void Top(Shape shape, Color color) =>
        shape.Paint(color).Box(new(0, Height - 0.09f, 0), new(Width + 0.06f, 0.09f, Depth + 0.04f), 0.035f)
            .At(new(1.15f, Height, 0), CashRegister);

    /// <summary>Guests look at its front: there the price shows. Keys and drawer are at the back, with whoever sells.</summary>
    static void CashRegister(Shape shape) => shape
        .Paint(Palette.Iron).Box(default, new(0.48f, 0.12f, 0.42f), 0.03f)
        .Paint(Palette.Red).Box(new(0, 0.11f, 0.03f), new(0.44f, 0.14f, 0.34f), 0.05f)
        .At(new(0, 0.25f, -0.02f), keys => keys.Turn(new(-20, 0, 0), tilted => tilted.Paint(Palette.White)
            .Row(3, new(0.11f, 0, 0), column => column.Row(2, new(0, 0, 0.1f), key => key.Box(default, new(0.08f, 0.03f, 0.07f), 0.01f)))))
        .Paint(Palette.Red).Box(new(0, 0.22f, 0.14f), new(0.42f, 0.2f, 0.08f), 0.03f)
        .Paint("#9FF0C0").Row(2, new(0, 0, 0.05f), screen => screen.Box(new(0, 0.27f, 0.14f), new(0.32f, 0.11f, 0.05f), 0.01f));

    static void Tray(Shape shape) => shape
        .Paint(Palette.Coral).Prism(default, 0.05f, 0.02f, Outline.Rounded(0.72f, 0.5f, 0.08f, 3))
        .Paint(Palette.White).Prism(new(0, 0.045f, 0), 0.008f, 0.003f, Outline.Rounded(0.6f, 0.38f, 0.05f, 2));
}
