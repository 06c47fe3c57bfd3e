namespace Brisolo.Content;

/// <summary>Somebody before he puts on a uniform: his name and his head, and what he wears on his legs.</summary>
sealed record Person(string Name, Color Skin, string Hair, Color HairColor, string? Face = null, string Legs = "Trousers");
