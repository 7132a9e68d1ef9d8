namespace Korvane;

public sealed class TutorialTipsDialogProperties : Properties
{
    public TutorialTipsType TipsType { get => Get<TutorialTipsType>("TipsTypeKey"); set => Set("TipsTypeKey", value); }

    /// <summary>It can be closed at any page.</summary>
    public bool IsCommon { get => Get<bool>("KeyIsCommon"); set => Set("KeyIsCommon", value); }
}
