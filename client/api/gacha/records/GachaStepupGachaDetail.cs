/*
 * Holds one stepup gacha as the server sends it, with its progress, lineups and single payment
 * unit.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaStepupGachaDetail
{
    public string body_text_id = "";
    public int current_round;
    /// <summary>
    /// Progress is the pair of this and current_round, with max_step_number as the upper end of the
    /// steps.
    /// </summary>
    public int current_step_number;
    public GachaDisplayInfo display_info = new();
    public GachaLinkInfo exchange_link_info = new();
    public bool is_loop_limit;
    public GachaStepupGachaLineupGroup[] lineup_groups = [];
    public int max_step_number;
    public int menu_item_id;
    /// <summary>
    /// Shared by all lineups here, whereas a switching gacha keeps payment units in each lineup.
    /// </summary>
    public GachaStepupGachaPaymentUnit payment_unit = new();
    public string pickup_select_background_resource_name = "";
    public GachaLinkInfo shop_link_info = new();
    public string stepup_gacha_name = "";
    public GachaTicketInfo ticket_info = new();
    public GachaTreasureChestInfo treasure_chest_info = new();
}
