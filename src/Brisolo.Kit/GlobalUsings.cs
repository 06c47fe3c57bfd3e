global using System.Numerics;
global using Hearth;
