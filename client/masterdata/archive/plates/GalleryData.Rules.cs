using SkiaSharp;

namespace MasterData;

public sealed partial class GalleryData
{
    public SubUnitData? SubUnit => field ??= Tables.SubUnit.FirstOrDefault(SubUnitId);

    /// <summary>White when <see cref="Color"/> is no colour.</summary>
    public SKColor EffectColor => HtmlColor.TryParse(Color, out var color) ? color : SKColors.White;
}
