/*
 * Joins a listing with the unit it sells, and adds the token id and total battle points.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceSaleInfo
{
    public string inserted_at = "";
    public UnitPlayerBreedSubUnit player_breed_sub_unit = new();
    public MarketplaceProduct product = new();
    public long token_id;
    public int total_battle_point;
}
