/*
 * Carries an exchange whose request declares no parameters, so the outcome is read from the
 * response: energy changes per sub unit, deck ids, sub units, score and changed items. The arrays
 * start empty, not null, and can be walked at once.
 */
namespace Korvane.Network.Apis;

public sealed partial class EarnProduceExchangeRequest : ApiRequest<EarnProduceExchangeRequest, EarnProduceExchangeResponse>
{
    public override string GetPath => "/api/earn/produce/exchange";
}

public sealed partial class EarnProduceExchangeResponse : ApiResponse<EarnProduceExchangeRequest, EarnProduceExchangeResponse>
{
    public EarnProduceConsumptionTokenEnergy[] consumption_token_energies = [];
    public int[] earn_deck_player_sub_unit_ids = [];
    public EarnProduceSimpleLatestData earn_produce_simple_latest_data = new();
    public int earn_receive_limit_seconds;
    public UnitPlayerEarnProduceSubUnit[] player_sub_units = [];
    public int score;
    public ItemUpdatedItem[] updated_items = [];
}
