namespace Korvane.Painter;

/// <summary>The paints that everything shares. There is no black and no pure grey.</summary>
static class Palette
{
    public static readonly SKColor Gold = Hex("#F2BC48"),
        Cream = Hex("#FFF1D2"),
        Red = Hex("#D2504A"),
        Blue = Hex("#3F7FA6"),
        Wood = Hex("#A9683C"),
        Steel = Hex("#C4DADF"),
        Green = Hex("#4E9470"),
        Violet = Hex("#7A5A9E"),
        Plum = Hex("#4A2745"),
        Brown = Hex("#B9772E"),
        Teal = Hex("#2E7C80"),
        Lagoon = Hex("#3E8C84"),
        Glass = Hex("#A8E6EC"),
        Leather = Hex("#9A5A3C"),
        Rose = Hex("#E58A9A"),
        Amber = Hex("#F59A3C"),
        Navy = Hex("#3D4A86"),
        Lamplight = Hex("#FFC85C");

    /// <summary>A walk home, work, dancing, a thin song and a lullaby.</summary>
    public static readonly SKColor[] Lamps = [Lamplight, Hex("#FF9C5A"), Hex("#F8746A"), Hex("#FFE08A"), Hex("#8FD6C4")];
}
