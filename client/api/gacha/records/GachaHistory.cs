/*
 * Records one past draw; inserted_at is raw text, to be parsed before use.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaHistory
{
    public int appearance_source_type;
    public string gacha_name = "";
    public string inserted_at = "";
    public ItemEntity item_entity = new();
}
