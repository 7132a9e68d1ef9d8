namespace Korvane.Common;

/// <summary>How the content value of a tab is to be read.</summary>
public enum InformationType { InformationId, BodyTextId, DirectBodyText }

public class CommonInformationPropertiesBase : Properties
{
    public string? DialogTitle { get => Get<string>("KeyTitle"); set => Set("KeyTitle", value); }
    public int InformationId { get => Get<int>("KeyInformationId"); set => Set("KeyInformationId", value); }
}

/// <summary>One text. Of its sources the text itself comes first, then its id, then the announcement's.</summary>
public sealed class CommonInformationProperties : CommonInformationPropertiesBase
{
    public string? BodyTextId { get => Get<string>("KeyBodyTextId"); set => Set("KeyBodyTextId", value); }
    public string? DirectBodyText { get => Get<string>("KeyDirectBodyText"); set => Set("KeyDirectBodyText", value); }
}

/// <summary>Several texts, with an entry in each array for every tab.</summary>
public sealed class CommonInformationUseTabProperties : CommonInformationPropertiesBase
{
    public string[] TabTitles { get => Get<string[]>("KeyTabTitles") ?? []; set => Set("KeyTabTitles", value); }
    public int StartTabIndex { get => Get<int>("KeyStartTabIndex"); set => Set("KeyStartTabIndex", value); }
    public InformationType[] Types { get => Get<InformationType[]>("KeyTypes") ?? []; set => Set("KeyTypes", value); }
    public string[] ContentValues { get => Get<string[]>("KeyContentValues") ?? []; set => Set("KeyContentValues", value); }
}

public sealed class PopCommonInformationProperties : Properties
{
    /// <summary>The text could not be had, so the list that named it may be out of date.</summary>
    public bool IsRefresh { get => Get<bool>("KeyIsRefresh"); set => Set("KeyIsRefresh", value); }
}
