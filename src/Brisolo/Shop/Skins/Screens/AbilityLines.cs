/*
 * Writes a skin's abilities into a fixed number of tags. The tags are made once, under the parent,
 * when the object is constructed; Show only rewrites them and can be called again for another
 * skin. Abilities beyond the last tag are left out.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Tags side by side or in a grid, each with one ability and how much of it there is.</summary>
sealed class AbilityLines(SceneObject parent, int count = AbilityLines.MostOfOneSkin)
{
    internal const float Height = 78;

    const int MostOfOneSkin = 3;
    const float IconSize = 54;
    const float Margin = 10;
    const string Nothing = " - ";

    readonly Tag[] tags = [.. Enumerable.Range(1, count).Select(number => AddTag(parent, "Ability" + number))];

    internal void Show(IEnumerable<KeyValuePair<ESkinAbilityType, float>> abilities)
    {
        KeyValuePair<ESkinAbilityType, float>[] shown = [.. abilities];
        // A place past the end yields a default pair, so this relies on None being the zero value
        // of the enum.
        foreach ((int place, Tag tag) in tags.Index())
        {
            (ESkinAbilityType type, float value) = shown.ElementAtOrDefault(place);
            bool hasAbility = type != ESkinAbilityType.None;
            // The first tag stays even without an ability and then shows a general title and a
            // dash; with one ability and three tags, the other two are hidden.
            tag.Ground.Object.Active = hasAbility || place == 0;
            tag.Ground.Color = Color.Mix(SkinAbilityText.ColorOf(type), Color.White, 0.7f);
            tag.Icon.Picture = SkinAbilityText.IconOf(type);
            tag.Title.Text = hasAbility ? SkinAbilityText.TitleOf(type) : LocaleKey.SKIN_ABILITY.Locale();
            tag.Value.Text = hasAbility ? SkinAbilityText.Of(value, type) : Nothing;
        }
    }

    static Tag AddTag(SceneObject parent, string name)
    {
        Image ground = parent.AddPanel(name, "Plate");
        SceneObject tag = ground.Rect.Sized(0, Height).Object.Wide();
        Image icon = tag.AddPicture("Icon", "IconSkin", IconSize);
        icon.Rect.Pin(Anchor.Left, Margin);
        return new Tag(ground, icon, AddLine("Title", TextSizes.Small, top: 7, bottom: 41), AddLine("Value", TextSizes.Heading, top: 34, bottom: 2));

        Label AddLine(string line, float size, float top, float bottom)
        {
            Label label = tag.AddText(line, "", size);
            (label.Align, label.Shrinks) = (Anchor.Left, true);
            // The text starts at 54 + 2 * 10 = 74, clear of the icon. Of the height of 78, the
            // title keeps 78 - 7 - 41 = 30 and the value 78 - 34 - 2 = 42.
            label.Rect.Stretch(IconSize + (2 * Margin), top, Margin, bottom);
            return label;
        }
    }

    sealed record Tag(Image Ground, Image Icon, Label Title, Label Value);
}
