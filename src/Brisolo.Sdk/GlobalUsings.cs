global using Hearth;
global using Zt.Extend;
global using TextMap = System.Collections.Generic.IReadOnlyDictionary<string, string>;
