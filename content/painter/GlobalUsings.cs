global using static Korvane.Painter.Motifs;
global using static Korvane.Painter.Palette;
global using static Korvane.Painter.Tone;
global using SkiaSharp;
