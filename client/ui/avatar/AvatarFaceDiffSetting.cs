namespace Korvane.UI;

/// <summary>Where a face overlay lies on a unit's large portrait: units from its middle as painted, y up. Zero means no face.</summary>
public sealed class AvatarFaceDiffSetting : DataAsset
{
    public int subUnitId;
    public Vector2 happyPosition;
    public Vector2 sadPosition;

    public int SubUnitId => subUnitId;

    public Vector2 GetHappy(int subUnitId) => IsFor(subUnitId) ? happyPosition : Vector2.Zero;

    public Vector2 GetSad(int subUnitId) => IsFor(subUnitId) ? sadPosition : Vector2.Zero;

    bool IsFor(int asked)
    {
        if (asked != subUnitId)
            Log.Error(
                $"AvatarFaceDiffSetting.assetが意図しないID設定になっています。UIと書き出しデータ確認してください。\nID:{subUnitId} → 期待するID:{asked}");
        return asked == subUnitId;
    }
}
