/*
 * Registers the thumbnails of the staff, and for the grades a badge, a ground, a folder and a pack
 * of two folders. A position in GradeColors is at once the number of stars and the numeric value
 * of grade and pack, so the order of the colours and of both enums must stay in step.
 */
using Game.Staff;
using Vantrel.Statics;

namespace Brisolo.Content;

/// <summary>The photos of staff, and what shows a grade or the pack of applicants that goes with it: a colour, and a number of stars.</summary>
static class StaffPictures
{
    const float StarSpacing = 24;

    /// <summary>
    /// Grey is put in front, so the first colour of StaffManager belongs to value 1, the second to
    /// value 2.
    /// </summary>
    static readonly Color[] GradeColors = [Inks.Grey, .. StaffManager.PAGE_COLOR_HEX_CODE.Select(Color.FromHex)];

    internal static Color ColorOf(EStaffGradeType grade) => GradeColors[(int)grade];

    internal static void Define()
    {
        foreach (StaffMember member in Crews.Everybody)
            Pictures.Add($"Crew{member.StageId}Staff{member.Index + 1}", () => StaffSkinStorage.GetStaffSkinData(member.SkinId)!.Thumbnail);
        foreach ((int stars, Color color) in GradeColors.Index())
        {
            var (grade, pack) = ((EStaffGradeType)stars, (EDrawPackType)stars);
            Pictures.Add($"StaffGrade{grade}", () => new Picture(112, 32, pen => Badge(pen, color, stars)));
            Pictures.Add($"StaffGround{grade}", () => new Picture(150, 176, pen => Ground(pen, color)));
            Pictures.Add($"StaffFolder{pack}", () => new Picture(128, 128, pen => Folder(pen, color, stars)));
            Pictures.Add($"StaffPack{pack}", () => new Picture(128, 128, pen => pen
                .At(0, 18, -9, 0.86f, back => Folder(back, color.Shade(0.85f), stars: 0))
                .At(20, 8, 5, 0.86f, front => Folder(front, color, stars))));
        }
    }

    static void Badge(Pen pen, Color color, int stars)
    {
        // Three stars give a width of 88 that starts at 12. Four fill the sheet of 112 exactly.
        float width = 16 + (StarSpacing * stars);
        Stars(pen.Rect(56 - (width / 2), 0, width, 32, 16).Fill(Inks.Deep(color)), 56, 16, stars);
    }

    static void Ground(Pen pen, Color color) => pen
        .Rect(0, 0, 150, 176, 18).Gradient(Color.Mix(color, Color.White, 0.65f), Color.Mix(color, Color.White, 0.2f))
        .Circle(75, 80, 66).Glow(Color.White.WithAlpha(0.75f), Color.White.WithAlpha(0));

    static void Folder(Pen pen, Color color, int stars) => Stars(
        pen.Rect(6, 14, 54, 30, 10).Fill(color.Shade(0.75f)).Rect(6, 26, 116, 88, 12).Fill(color.Shade(0.75f))
            .Rect(18, 32, 92, 60, 6).Fill(Inks.Paper)
            .Rect(6, 48, 116, 66, 12).Gradient(color, color.Shade(0.9f)),
        64,
        82,
        stars);

    static void Stars(Pen pen, float x, float y, int count)
    {
        // Centres the row on x: three stars lie at -24, 0 and 24, two at -12 and 12. Dividing by
        // 2f keeps the half step that whole numbers would lose. A count of 0 draws nothing, as on
        // the rear folder of a pack.
        for (int star = 0; star < count; star++)
            pen.Star(x + (StarSpacing * (star - ((count - 1) / 2f))), y + 1, 5, 12, 6, 1).Fill("#FFF3B8");
    }
}
