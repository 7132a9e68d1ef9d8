/*
 * Resolves the label text, falling back to Tables.ObjectText when Find gives null or empty text.
 */
namespace MasterData;

public sealed partial class GachaViewRecommendData
{
    public string Name =>
        LocalizationText.Find(NameLocalizationKey) is { Length: > 0 } text ? text : Tables.ObjectText(NameLocalizationKey);
}
