namespace Pellox.Common;

public enum AvatarSkinMode { Default, RealSkin }

/// <summary>Which units the player wants to see in their other outfit, kept on the device for each world.</summary>
public sealed class AvatarSkinSettings : Component
{
    readonly PrefsRecord<AvatarSettings> settings = new(() => PlayerPrefsKeys.AvatarSkinMode);

    public bool IsEnabledRealSkinMode(int subUnitId) => Find(subUnitId)?.skinMode == AvatarSkinMode.RealSkin;

    public void SetEnableRealSkinMode(int unitId, bool enableRealSkinMode)
    {
        var mode = enableRealSkinMode ? AvatarSkinMode.RealSkin : AvatarSkinMode.Default;
        var setting = Find(unitId);
        if (setting?.skinMode == mode)
            return;
        if (setting is null)
            settings.Value.settingList.Add(setting = new() { subUnitId = unitId });
        setting.skinMode = mode;
        settings.Save();
    }

    public string SubUnitIdToSkinId(int subUnitId) => MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(subUnitId)?.SkinId ?? "";

    /// <summary>The skin to show the unit in, or "" for its usual look.</summary>
    public string ChosenSkinId(int subUnitId) => IsEnabledRealSkinMode(subUnitId) ? SubUnitIdToSkinId(subUnitId) : "";

    AvatarSetting? Find(int subUnitId) => settings.Value.settingList.Find(setting => setting.subUnitId == subUnitId);

    public sealed class AvatarSetting
    {
        public int subUnitId;
        public AvatarSkinMode skinMode;
    }

    public sealed class AvatarSettings
    {
        public List<AvatarSetting> settingList = [];
    }
}
