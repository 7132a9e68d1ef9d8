global using Korvane.Engine;
global using Korvane;
global using Pellox.Common.Messages;
global using R3;
global using System.Collections;
global using System.Numerics;
global using Thandry.Services.Core;
global using Thandry.Services.Network;
