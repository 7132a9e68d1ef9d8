/*
 * Collects a raid mode's event settings, using Value as their GroupId; other modes get an empty
 * array.
 */
namespace MasterData;

public sealed partial class MemoriaModeSettingData
{
    public MemoriaEventSettingData[] EventSettings =>
        field ??= GameMode == GameMode.raid ? Tables.MemoriaEventSetting.AllWith(row => row.GroupId, Value) : [];
}
