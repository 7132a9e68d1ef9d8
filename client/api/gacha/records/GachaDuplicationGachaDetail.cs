/*
 * Holds one duplication gacha as the server sends it; its menu_item_id and step_id are what the
 * draw and rate requests need. Unlike most other kinds, it has a single payment unit.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaDuplicationGachaDetail
{
    public GachaBackgroundDisplayInfo[] background_display_info = [];
    public string body_text_id = "";
    public int current_step_number;
    public GachaDisplayInfo display_info = new();
    public GachaDuplicationGachaDuplicationInfo duplication_info = new();
    public bool is_limit;
    public int menu_item_id;
    public GachaDuplicationGachaPaymentUnit payment_unit = new();
    public int play_count;
    public int step_id;
}
