/*
 * Selects the dialog for a consumable item; 4 is not assigned.
 */
namespace MasterData;

public enum DialogType
{
    close = 1,
    use = 2,
    use_slider = 3,
    composit = 5,
    box_need_key = 6,
    box = 7,
    box_select = 8,
    add_count = 9,
}
