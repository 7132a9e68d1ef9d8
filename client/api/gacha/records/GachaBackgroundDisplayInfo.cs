/*
 * Carries the raw ids that choose a gacha's background art, bonus image and recommended guides.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaBackgroundDisplayInfo
{
    public int background_display_type;
    public string bg_image_id = "";
    public string bonus_image_id = "";
    public string display_id = "";
    public int[] recommend_guide_ids = [];
    public int skeleton_unit_id;
}
