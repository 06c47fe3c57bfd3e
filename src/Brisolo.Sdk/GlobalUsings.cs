global using Hearth;
