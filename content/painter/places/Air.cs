namespace Korvane.Painter;

/// <summary>The light of an hour: three colours of sky from the top down, the haze of the distance, the water.</summary>
sealed record Air(SKColor Top, SKColor Mid, SKColor Low, SKColor Haze, SKColor Water, bool IsDay = false)
{
    public static readonly Air Day = Of("#5FA3CC", "#A5D2DC", "#FCEBC8", "#B4BCCB", "#4A94B0") with { IsDay = true };
    public static readonly Air Dusk = Of("#2C3468", "#8A5F95", "#F6AE7E", "#8C6A96", "#3E5A86");
    public static readonly Air Night = Of("#1F2A57", "#3C4C86", "#8C79A8", "#5A5F93", "#2C4775");
    public static readonly Air Rose = Of("#5B3A6E", "#B45F7E", "#FBC08A", "#A3658A", "#6A5488");
    public static readonly Air Sea = Of("#1F4A6B", "#3F8391", "#F3CE9A", "#5E8A98", "#2C6A80");
    public static readonly Air Gold = Of("#4A4374", "#B8707A", "#FFCB78", "#A87488", "#54608C");

    static Air Of(string top, string mid, string low, string haze, string water) =>
        new(Hex(top), Hex(mid), Hex(low), Hex(haze), Hex(water));
}
