global using System.Numerics;
global using Hearth;
global using Xunit;
global using static Hearth.Tests.Points;
