global using System.Numerics;
global using Brisolo;
global using Hearth;
