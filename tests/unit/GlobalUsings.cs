global using System.Collections;
global using System.Numerics;
global using Korvane.Engine;
global using Xunit;
global using Thandry.Services.Core;
global using Korvane;
global using MasterData;
