namespace Korvane.Common;

public sealed class CommonMemberSelectDialogProperties : Properties
{
    public int SelectCharacterId { get => Get<int>("KeySelectCharacterId"); set => Set("KeySelectCharacterId", value); }
    public string? TitleLocalizeKey { get => Get<string>("KeyTitleLocalizeKey"); set => Set("KeyTitleLocalizeKey", value); }

    /// <summary>Without any, everybody is listed.</summary>
    public int[]? DisplayCharacterIds { get => Get<int[]>("KeyDisplayCharacterIds"); set => Set("KeyDisplayCharacterIds", value); }

    public bool DisplayAllSelect { get => Get<bool>("KeyDisplayAllSelect"); set => Set("KeyDisplayAllSelect", value); }
    public bool IsSelectedAll { get => Get<bool>("KeyIsSelectedAll"); set => Set("KeyIsSelectedAll", value); }

    /// <summary>Asks a question instead of choosing at once; its primary answer makes the choice.</summary>
    public Action<CharacterThumbnailCellMessage>? ClickThumbnailAction { get; set; }
}

/// <summary>Without a choice, it holds what the dialog was opened with.</summary>
public sealed class CommonMemberSelectDialogExitProperties : Properties
{
    public int SelectCharacterId { get => Get<int>("KeySelectCharacterId"); set => Set("KeySelectCharacterId", value); }
    public bool IsAllSelect { get => Get<bool>("KeyIsAllSelect"); set => Set("KeyIsAllSelect", value); }
}

public sealed class CommonGuildDetailDialogProperties : Properties
{
    public IGuildDetailSimpleResponse? DetailResponse { get; set; }
}
