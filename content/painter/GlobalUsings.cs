global using SkiaSharp;
global using static Korvane.Painter.Motifs;
global using static Korvane.Painter.Palette;
global using static Korvane.Painter.Tone;
