/*
 * Writes each table of AllTables over its file, then makes the key source from Locale_1.json in
 * the same folder.
 */
using Brisolo.Tables;

// Start it in the repository's root: dotnet run --project tools/Tables
const string Folder = "src/Brisolo/Content/Tables";
const string KeyFile = "src/Brisolo/Data/Texts/LocaleKey.cs";

// Both paths are relative, so a start elsewhere ends here, before anything is written.
if (!Directory.Exists(Folder))
{
    Console.Error.WriteLine($"There is no {Folder} here: start this in the repository's root.");
    return 1;
}

foreach (Table table in AllTables.Make())
    File.WriteAllText(Path.Combine(Folder, table.FileName), table.Text);
File.WriteAllText(KeyFile, TextKeys.FromTable(File.ReadAllText(Path.Combine(Folder, "Locale_1.json"))));
Console.WriteLine($"Wrote the tables in {Folder} and {KeyFile}.");
return 0;
