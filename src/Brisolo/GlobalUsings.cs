global using System.Numerics;
global using Brisolo;
global using Hearth;
// The managers of the scene are called by their names alone, as in "gameManager.Money".
global using static Brisolo.Singletons;
