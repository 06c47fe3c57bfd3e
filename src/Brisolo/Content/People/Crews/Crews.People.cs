/*
 * Lists the uniform of each restaurant next to its crew; what a member of staff becomes follows
 * from the two places he stands at. Gather walks the table once for Everybody: the place of the
 * house is the stage id, the place of the person picks his grade, and Uniform makes a look of
 * both. ColorOf reads the table by stage id for the house colour alone. Skin ids are counted per
 * grade through the houses in order, so the first of the fish shack, fourth of grade Normal, gets
 * 4. Moving a house or a person therefore changes ids as well.
 */
using static Brisolo.Content.Wardrobe;

namespace Brisolo.Content;

/// <summary>Who works where, by stage id. Saves go by the place in a crew. Run tools/Tables after a name has changed.</summary>
public static partial class Crews
{
    /// <summary>
    /// Each read builds the table anew, so Everybody's initialiser finds it whole whichever half of
    /// the class is initialised first; a static field would hang on that order. Grades has eight
    /// entries, so a ninth person in a crew would make Gather throw. Shirts, tops and hats need two
    /// entries each, as Dress picks number 0 or 1. The diner's fourth person has index 3 and gets
    /// Tops[1], which with his legs makes ShirtTrousers, then Hats[1], the Visor, Shirts[0] in
    /// white, and a long apron. All wear hats, so their hair comes from Hairs.UnderHats.
    /// </summary>
    static (Uniform Uniform, Person[] People)[] Houses =>
    [
        // The burger diner
        (new(Palette.Coral, [Palette.White, Palette.Yellow], Palette.Navy, ["Tee", "Shirt"], ["Paper", "Visor"], "Fedora"),
        [
            new("小暖", Fair, "Plaits", Blond, Legs: "Skirt"),
            new("阿寶", Warm, "Short", Coffee, Legs: "Shorts"),
            new("米米", Tan, "Bob", Chestnut, Legs: "Skirt"),
            new("大樹", Light, "Crew", Honey, "Glasses"),
            new("圓圓", Brown, "Long", Coffee),
            new("阿凱", Deep, "Parted", Black),
            new("晴晴", Warm, "Plaits", Black, Legs: "Skirt"),
            new("滿福叔", Tan, "Short", Grey, "Moustache"),
        ]),

        // The fish shack in the harbour
        (new("#2F7FD0", [Palette.White, Palette.Yellow], "#27405F", ["Sweater", "Tee"], ["Sailor", "Rain"], "Captain"),
        [
            new("阿浪", Tan, "Crew", Chestnut, Legs: "Shorts"),
            new("小貝", Light, "Bob", Black, Legs: "Skirt"),
            new("海生", Brown, "Parted", Black, "Glasses", Legs: "Shorts"),
            new("珊珊", Deep, "Long", Black),
            new("阿帆", Fair, "Short", Ginger, "Sunglasses"),
            new("小鷗", Warm, "Plaits", Ginger, Legs: "Skirt"),
            new("鐵錨", Brown, "Crew", Coffee, "Moustache"),
            new("老舵爺", Deep, "Crew", Grey, "Beard"),
        ]),

        // The café on the boulevard
        (new("#8E3B52", [Palette.Cream, "#E9B7A5"], "#3A3340", ["Shirt", "Suit"], ["Beret", "Boater"], "Top"),
        [
            new("可可", Brown, "Long", Black),
            new("奶泡", Deep, "Parted", Coffee, "Glasses"),
            new("露露", Fair, "Plaits", Blond, Legs: "Skirt"),
            new("阿榛", Warm, "Short", Ginger),
            new("香草", Tan, "Bob", Coffee, Legs: "Skirt"),
            new("布丁", Light, "Crew", Honey, "Moustache"),
            new("焦糖", Warm, "Long", Ginger, "Glasses"),
            new("薇薇夫人", Tan, "Long", Chestnut, "Glasses"),
        ]),

        // The pizzeria in the park
        (new("#3E9E55", [Palette.White, Palette.Red], "#4A3B3A", ["Chef", "Tee"], ["Scarf", "Paper"], "Fedora"),
        [
            new("阿麥", Fair, "Short", Ginger, "Glasses"),
            new("小茄", Warm, "Plaits", Ginger, Legs: "Skirt"),
            new("羅勒", Tan, "Crew", Coffee),
            new("橄欖", Light, "Bob", Chestnut, Legs: "Skirt"),
            new("起司哥", Brown, "Parted", Black, "Beard"),
            new("椒椒", Deep, "Long", Black, "Glasses"),
            new("阿窯", Brown, "Short", Coffee),
            new("麵團媽", Deep, "Plaits", Grey, "Glasses", Legs: "Skirt"),
        ]),

        // The lodge in the snow
        (new("#C8413F", [Palette.Cream, "#5FA8A0"], "#4B4038", ["Sweater", "Hoodie"], ["Earflaps", "Beanie"], "Earflaps"),
        [
            new("小雪", Tan, "Bob", Coffee),
            new("阿松", Light, "Crew", Honey),
            new("棉棉", Brown, "Long", Coffee),
            new("冬冬", Deep, "Parted", Black),
            new("霜霜", Fair, "Plaits", Chestnut, "Glasses"),
            new("阿橇", Warm, "Short", Black),
            new("絨絨", Warm, "Bob", Ginger),
            new("暖爐爺爺", Tan, "Crew", Grey, "Beard"),
        ]),

        // The noodle bar at the night market
        (new("#E0392F", ["#FFE3A3", "#3B3F55"], "#2F3142", ["Tee", "Chef"], ["Band", "Scarf"], "Rice"),
        [
            new("阿湯", Brown, "Parted", Coffee, Legs: "Shorts"),
            new("小蔥", Deep, "Long", Black),
            new("滷蛋", Fair, "Short", Ginger, Legs: "Shorts"),
            new("芽芽", Warm, "Plaits", Black, "Glasses", Legs: "Skirt"),
            new("阿辣", Tan, "Crew", Black, "Sunglasses"),
            new("燈燈", Light, "Bob", Chestnut, Legs: "Skirt"),
            new("大碗", Brown, "Parted", Black, "Moustache"),
            new("寬麵嬸", Deep, "Long", Coffee, "Glasses"),
        ]),

        // The taco stop in the desert
        (new("#1FA9A0", ["#FFE2B8", Palette.Orange], "#7A4B32", ["Shirt", "Tee"], ["Sombrero", "Ranch"], "Sombrero"),
        [
            new("沙沙", Fair, "Plaits", Chestnut, Legs: "Skirt"),
            new("阿刺", Warm, "Short", Black, Legs: "Shorts"),
            new("萊姆", Tan, "Bob", Black, "Glasses", Legs: "Skirt"),
            new("玉米", Light, "Crew", Black),
            new("豆豆", Brown, "Long", Black),
            new("阿陽", Deep, "Parted", Coffee, "Moustache"),
            new("酪梨", Warm, "Plaits", Ginger, Legs: "Skirt"),
            new("仙人掌伯", Tan, "Short", Grey, "Moustache"),
        ]),

        // The sushi house among the blossoms
        (new("#3D4E8C", [Palette.White, "#FFB7CC"], "#2F3142", ["Chef", "Shirt"], ["Band", "Blossom"], "Paper"),
        [
            new("海苔", Tan, "Crew", Black),
            new("小櫻", Light, "Bob", Chestnut, "Glasses", Legs: "Skirt"),
            new("阿竹", Brown, "Parted", Black),
            new("桃桃", Deep, "Long", Coffee),
            new("芥末", Fair, "Short", Chestnut, "Beard"),
            new("千花", Warm, "Plaits", Coffee, Legs: "Skirt"),
            new("阿鮪", Brown, "Crew", Black, "Glasses"),
            new("一刀師傅", Deep, "Crew", Grey, "Beard"),
        ]),

        // The sweet shop at the fair
        (new("#FF6FA5", [Palette.White, Palette.Mint], "#7A5CC8", ["Shirt", "Sweater"], ["Party", "Boater"], "Top"),
        [
            new("糖糖", Brown, "Long", Black, "Glasses"),
            new("跳跳", Deep, "Parted", Black, Legs: "Shorts"),
            new("泡泡", Fair, "Plaits", Chestnut, Legs: "Skirt"),
            new("阿棒", Warm, "Short", Coffee),
            new("莓莓", Tan, "Bob", Chestnut, Legs: "Skirt"),
            new("太妃", Light, "Crew", Black, "Glasses"),
            new("彩虹", Warm, "Long", Coffee),
            new("蜜糖團長", Tan, "Long", Black, "Glasses"),
        ]),

        // The grill on the roof
        (new("#D9A02E", ["#33364A", Palette.White], "#23253A", ["Suit", "Chef"], ["Fedora", "Scarf"], "Top"),
        [
            new("阿炭", Fair, "Short", Blond),
            new("星星", Warm, "Plaits", Coffee, Legs: "Skirt"),
            new("小煙", Tan, "Crew", Chestnut),
            new("月牙", Light, "Bob", Honey, Legs: "Skirt"),
            new("阿焰", Brown, "Parted", Coffee, "Glasses"),
            new("霓霓", Deep, "Long", Black),
            new("流星", Brown, "Short", Black, "Moustache"),
            new("夜空總管", Deep, "Short", Grey, "Beard"),
        ]),
    ];
}
