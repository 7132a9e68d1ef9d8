global using Korvane.Engine;
global using Korvane.Network.Apis;
global using MasterData;
global using Pellox.Common;
global using Pellox.Views;
global using Thandry.Services.Core;
global using Thandry.Services.View;
