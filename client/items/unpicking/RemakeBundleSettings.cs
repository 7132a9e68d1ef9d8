namespace Korvane.Town.Inventory;

/// <summary>The grades that were last ticked for unpicking, on this device.</summary>
public sealed class RemakeBundleSettings
{
    [Stored] List<GradeTypeSetting>? settings = [];

    /// <summary>What cannot be read starts empty.</summary>
    public static RemakeBundleSettings Load() => PlayerPrefsJson.GetPrefs<RemakeBundleSettings>(PlayerPrefsKeys.RemakeBundle) ?? new();

    public bool IsOn(EquipmentGradeType grade) =>
        settings?.Exists(setting => setting is { isOn: true } && setting.gradeType == grade) == true;

    /// <summary>Saves at once, if anything has changed.</summary>
    public void Update(IEnumerable<(EquipmentGradeType Grade, bool IsOn)> states)
    {
        if (states.All(state => state.IsOn == IsOn(state.Grade)))
            return;
        settings = [.. states.Select(state => new GradeTypeSetting { gradeType = state.Grade, isOn = state.IsOn })];
        PlayerPrefsJson.SetPrefs(PlayerPrefsKeys.RemakeBundle, this);
    }

    public sealed class GradeTypeSetting
    {
        public EquipmentGradeType gradeType;
        public bool isOn;
    }
}
