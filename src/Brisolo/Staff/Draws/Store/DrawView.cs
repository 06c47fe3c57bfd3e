/*
 * Builds the panel of the draw store and shows how far the player is from the promised grade.
 * Build makes the pile, the promise card and the offers once, and wires the buttons to the draws
 * of the DrawManager. No event brings new counts here: OnEnable reads them from DrawModel and
 * passes them to Refresh.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The panel on which staff is drawn: the pile of applicants, the way to the promised grade, and the three offers.</summary>
public sealed class DrawView : Component
{
    const float ButtonWidth = 230;
    const float PileSize = 250;
    const float FaceSize = 190;

    /// <summary>
    /// Offsets from the middle of the pile, with the tilt in degrees. The order matters too, since
    /// AddPile picks each face by its index.
    /// </summary>
    static readonly (float X, float Y, float Tilt, EStaffGradeType Grade)[] Fan =
    [
        (-205, 8, 16, EStaffGradeType.Normal), (205, 8, -16, EStaffGradeType.Normal),
        (-78, 44, 6, EStaffGradeType.Magic), (78, 44, -6, EStaffGradeType.Epic),
    ];

    DrawManager draws = null!;
    Slider _drawCountGauge = null!;
    Label TXT_DrawCount = null!, promise = null!;
    Image IMG_RewardGrade = null!;

    public ConditionalAdView ConditionalAdView { get; private set; } = null!;

    internal static DrawView Build(SceneObject parent, DrawManager draws) => parent.AddColumn("DrawPanel", gap: 10).Add<DrawView>(view =>
    {
        view.draws = draws;
        AddPile(view.Object);
        view.AddPromise(view.Object.AddCard("Promise", "CardGold"));
        view.ConditionalAdView = ConditionalAdView.Build(AddOffer(view.Object, EDrawType.AD, LocaleKey.DRAW_DAILY.Locale()), draws.ConditionalAd, ButtonWidth);
        // The returned bool can be dropped: the controller itself tells of too few jewels, and its
        // DrawEvent starts the show.
        AddForJewels(view.Object, EDrawType.One, () => draws.Controller.OneDraw(isReDraw: false));
        AddForJewels(view.Object, EDrawType.Multi, () => draws.Controller.MultiDraw(isReDraw: false));
    });

    public void Refresh(int currentDrawCount, int rewardDrawCount, EStaffGradeType gradeType)
    {
        if (rewardDrawCount < 1)
            Log.Error("rewardDrawCount is zero");
        TXT_DrawCount.Text = $"{currentDrawCount} / {rewardDrawCount}";
        // The count can exceed the goal, for instance when a stored 12 meets a goal of 10. One is
        // still right then, because the next counted draw keeps the promise.
        promise.Text = LocaleKey.DRAW_PROMISE.Locale(Math.Max(1, rewardDrawCount - currentDrawCount));
        IMG_RewardGrade.Picture = StaffSkinStorage.GetStaffGradeSprite(gradeType);
        // The cast avoids integer division, which would turn 3 / 10 into 0. Without a promise the
        // goal is 0, and the gauge stays empty.
        _drawCountGauge.Value = rewardDrawCount < 1 ? 0 : (float)currentDrawCount / rewardDrawCount;
    }

    // The show lies over the store, so the panel comes back after every draw.
    protected override void OnEnable() => Refresh(draws.Model.CurrentDrawCount, draws.Model.RewardDrawCount, draws.Model.RewardDrawGrade);

    static void AddPile(SceneObject panel)
    {
        SceneObject pile = panel.AddBox("Pile").Sized(0, PileSize + 30).Object.Wide();
        foreach ((int index, (float x, float y, float tilt, EStaffGradeType grade)) in Fan.Index())
        {
            Image ground = pile.AddPicture("Applicant", $"StaffGround{grade}");
            ground.Rect.Pin(Anchor.Center, x, y).Object.LocalAngles = new Vector3(0, 0, tilt);
            // The two Normal entries, at 0 and 1, get the first and second member of their grade,
            // so their faces differ. Epic, at 3, takes the second of its own. ElementAt throws if
            // a grade has too few members.
            StaffMember member = Crews.Everybody.Where(member => member.Grade == grade).ElementAt(index % 2);
            Image face = ground.Object.AddPicture("Face", "IconStaff", FaceSize);
            face.Picture = StaffSkinStorage.GetStaffSkinData(member.SkinId)!.Thumbnail;
            face.Rect.Pin(Anchor.Center, 0, 6);
        }

        pile.AddPicture("Folder", $"StaffPack{EDrawPackType.New}", 0.6f * PileSize).Rect.Pin(Anchor.Bottom, 0, -8);
        pile.AddIconButton("OddsButton", ButtonColor.White, "IconInfo", 64)
            .OnClick(static () => DrawStoreView.DrawProbabilityPopupOpen(EDrawPackType.New)).Object.Get<UiRect>()!.Pin(Anchor.BottomRight);
    }

    /// <summary>
    /// Returns the card so that the caller can add its own button at the end of the row. An empty
    /// note is hidden.
    /// </summary>
    static SceneObject AddOffer(SceneObject panel, EDrawType type, string note)
    {
        SceneObject card = panel.AddRowCard($"{type}Offer");
        card.AddPicture("Icon", type == EDrawType.Multi ? $"StaffPack{EDrawPackType.New}" : $"StaffFolder{EDrawPackType.New}", 76);
        SceneObject words = card.AddColumn("Words", Anchor.Left, gap: 0);
        words.AddLabel("Count", LocaleKey.EMPLOYMENT.Locale(DrawModel.GetDrawCount(type)), TextSizes.Heading);
        words.AddLabel("Note", note, TextSizes.Small).Soft().Object.Active = note.Length > 0;
        return card;
    }

    static void AddForJewels(SceneObject panel, EDrawType type, Action draw)
    {
        // The saving is measured against single draws: if one cost 100 and five together 450, it
        // would be 500 - 450 = 50. A single draw saves 0 and gets no note. The price on the button
        // is read only here, while the controller asks for it again when it charges.
        int cost = Helper.GetDrawCost(type), saved = (DrawModel.GetDrawCount(type) * Helper.GetDrawCost(EDrawType.One)) - cost;
        Button button = AddOffer(panel, type, saved > 0 ? LocaleKey.DRAW_SAVING.Locale(Amounts.Of(ECurrencyType.Jewel, saved)) : "")
            .AddButton($"{type}DrawJewelButton", ButtonColor.Yellow, $"{cost}", "IconJewel", ButtonWidth);
        button.OnClick(draw);
    }

    void AddPromise(SceneObject card)
    {
        SceneObject line = card.AddRow("Line", gap: 8);
        promise = line.AddLabel("Text", "");
        IMG_RewardGrade = line.AddPicture("Grade", "StaffGradeMagic");
        _drawCountGauge = card.AddGauge("Gauge", "BarYellow");
        TXT_DrawCount = _drawCountGauge.Object.GetOrAdd<UiRect>().Sized(0, 38).Object.Wide().AddText("Count", "", TextSizes.Small).Rimmed(Inks.Ink);
    }
}
