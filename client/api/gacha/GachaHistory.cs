/*
 * Turns a history record's raw fields into typed values.
 */
namespace Korvane.Network.Apis;

public partial class GachaHistory
{
    public GachaAppearanceSourceType AppearanceSourceType => (GachaAppearanceSourceType)appearance_source_type;
    public DateTimeOffset InsertedAt => ServerDateTime.ParseOrDefault(inserted_at);
    /// <summary>
    /// GetFromObjects is asked only when Find gives null for the same key.
    /// </summary>
    public string GachaName => LocalizationText.Find(gacha_name) ?? LocalizationText.GetFromObjects(gacha_name);
}
