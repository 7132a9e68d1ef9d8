global using Korvane.Engine;
global using Korvane.Network.Apis;
global using Thandry.Services.Network;
