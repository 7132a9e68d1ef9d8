global using MasterData;
