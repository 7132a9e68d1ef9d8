global using static Korvane.Studio.Units;
