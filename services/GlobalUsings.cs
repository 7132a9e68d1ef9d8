global using Korvane.Engine;
global using Korvane.Network.Apis;
global using MasterData;
global using Thandry.Services.Network;
