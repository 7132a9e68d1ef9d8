global using Korvane.Engine;
global using Korvane.Network.Apis;
global using MasterData;
global using Thandry.Services.Core;
global using Thandry.Services.Network;
global using static Korvane.Services.GameTables;
global using PresentTabType = Korvane.Town.Present.PresentTabType;
