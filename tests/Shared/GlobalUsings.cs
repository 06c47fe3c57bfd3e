global using System.Numerics;
global using Hearth;
global using Hearth.Tests;
global using Xunit;
global using static Hearth.Tests.Points;
