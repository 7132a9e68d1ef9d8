namespace Korvane;

/// <summary>The language and region chosen on this device.</summary>
public readonly record struct Locale(LanguageType Language, ApplicationRegion Region)
{
    public const ApplicationRegion DefaultRegion = ApplicationRegion.japan;

    static string keySuffix = "";

    static Locale() => MainLoop.Resetting += () => (Current, keySuffix) = (new(DefaultLanguage, DefaultRegion), "");

    /// <summary>For a player who has yet to choose. A host that knows what the system speaks sets it before the boot.</summary>
    public static LanguageType DefaultLanguage { get; set; } = LanguageType.japanese;

    public static Locale Current { get; private set; } = new(DefaultLanguage, DefaultRegion);

    /// <summary>Whether the player has chosen a region.</summary>
    public static bool IsSetup => RegionPlayerPrefs != 0;

    public static int RegionPlayerPrefs => Settings.GetInt(RegionKey);

    public static int LanguagePlayerPrefs => Settings.GetInt(LanguageKey);

    public string LanguageShort => Enum.IsDefined(Language) ? Language.ToResourceSuffix() : "";

    static string RegionKey => "ApplicationRegion" + keySuffix;

    static string LanguageKey => "ApplicationLanguage" + keySuffix;

    /// <summary>Takes up the stored choice. Each environment keeps its own, under its short name.</summary>
    public static void Initialize(string environmentShortName = "")
    {
        keySuffix = environmentShortName;
        Current = new Locale(
            LanguagePlayerPrefs == 0 ? DefaultLanguage : (LanguageType)LanguagePlayerPrefs,
            IsSetup ? (ApplicationRegion)RegionPlayerPrefs : DefaultRegion);
        MasterDataManager.ClearLocalizationCache();
    }

    /// <summary>Also changes to the region's language.</summary>
    public static void ChangeRegion(ApplicationRegion region)
    {
        Current = Current with { Region = region };
        Store(RegionKey, (int)region);
        if (MasterDataManager.Current.RegionLanguage.RequiredWith(row => row.ApplicationRegion, region) is { } setting)
            ChangeLanguage(setting.LanguageType);
    }

    public static void ChangeLanguage(LanguageType language)
    {
        Current = Current with { Language = language };
        Store(LanguageKey, (int)language);
        MasterDataManager.ClearLocalizationCache();
    }

    static void Store(string key, int value)
    {
        Settings.SetInt(key, value);
        Settings.Save();
    }
}
