global using System.Collections;
global using System.Numerics;
global using Korvane;
global using Korvane.Engine;
global using R3;
global using Thandry.Services.Core;
