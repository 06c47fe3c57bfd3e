/*
 * Shows a SkillStep in the upper part of a slot and plays a short burst when a step is taken. The
 * constructor builds the controls once, and Show refills them after each change, reading level,
 * ladder and values anew through the step. Cheer starts a tween that calls ShowCheer, which writes
 * only the scales and positions of the icon and the stars, so Show may run in the middle of it.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The upper part of a slot: what the skill is, how far it has come, and what the next step gives.</summary>
sealed class SkillCard
{
    const float PictureHeight = 112;
    const float IconSize = 92;
    const float CheerSeconds = 0.5f;
    const int Sparks = 7;
    const float SparksFly = 95;         // canvas units

    readonly SceneObject icon;
    readonly Image[] sparks = new Image[Sparks];
    readonly Label title;
    readonly Label gain;
    readonly Label levelText;
    readonly LevelPoints points;

    public SkillCard(SceneObject card, SkillLook look)
    {
        Image plate = card.AddPanel("Picture", "Plate");
        plate.Color = look.Tint;
        plate.Rect.Sized(0, PictureHeight).Object.Wide();
        icon = plate.Object.AddPicture("Icon", look.Icon, IconSize).Object;
        // The stars start at scale zero and so stay unseen until ShowCheer swells them.
        for (int i = 0; i < Sparks; i++)
            (sparks[i] = plate.Object.AddPicture("Spark", "IconStar", IconSize / 3)).Object.LocalScale = Vector3.Zero;
        title = AddLine(card, "Name", TextSizes.Body);
        gain = AddLine(card, "Gain", TextSizes.Small).Soft();
        points = new LevelPoints(card);
        levelText = AddLine(card, "Level", TextSizes.Small);
    }

    public void Show(SkillStep step)
    {
        title.Text = step.Skill.Look.TextKey.Locale();
        // At the top there is no next value to point to, so only the present one is written.
        gain.Text = step.LacksWorker ? LocaleKey.UPGRADE_HIRE_FIRST.Locale()
            : step.IsAtTop ? ValueAt(step, step.Level)
            : $"{ValueAt(step, step.Level)} <sprite=Picture/IconArrowRight> <color=#3A9A2A>{ValueAt(step, step.Level + 1)}</color>";
        (points.Object.Active, levelText.Object.Parent!.Active) = (step.Layout.HasPoints, !step.Layout.HasPoints);
        points.Show(step.Level, step.Ladder.Steps);
        // Levels count from 0 but are shown from 1: level 0 reads "Lv.1".
        levelText.Text = $"Lv.{step.Level + 1}";
    }

    /// <summary>The icon jumps, and stars fly off it.</summary>
    public void Cheer()
    {
        // A second step within half a second would otherwise leave two tweens writing the same
        // scales.
        Tweens.Kill(icon);
        Tweens.Float(0, 1, CheerSeconds, ShowCheer).Ease(Ease.Linear).For(icon).RealTime().Id(Kit.TweenId);
    }

    /// <summary>
    /// The value at level 0 goes along as the base for percentages: 6 against a first value of 5 is
    /// written as 120%.
    /// </summary>
    static string ValueAt(SkillStep step, int level) => step.Skill.Look.Write(step.Skill.Value(step.Zone, level), step.Skill.Value(step.Zone, 0));

    static Label AddLine(SceneObject card, string name, float size)
    {
        Label line = card.AddBox(name).Sized(0, size + 4).Object.Wide().AddText("Text", "", size);
        line.Shrinks = true;
        return line;
    }

    void ShowCheer(float share)
    {
        // Rises from 0 to 1 at half time and falls back; there the icon stands at 1 + 0.6 * 1 *
        // 0.5 = 1.3.
        float swell = MathF.Sin(share * MathF.PI);
        icon.LocalScale = new Vector3(1 + (0.6f * swell * (1 - share)));
        for (int i = 0; i < Sparks; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / Sparks);
            sparks[i].Rect.AnchoredPosition = new Vector2(sin, cos) * SparksFly * Easing.At(Ease.OutQuad, share);
            // The sine of a float pi is not exactly zero, so the end is set to 0 outright.
            sparks[i].Object.LocalScale = new Vector3(share < 1 ? swell : 0);
        }
    }
}
