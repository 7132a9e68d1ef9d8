namespace Pellox.Town;

public sealed class TownTutorialReviewDialogProperties : Properties;

/// <summary>A topic of the tips; it is open once the player has met it.</summary>
public sealed record TutorialReviewTips(TutorialTipsType TutorialTipsType, string DisplayName, bool IsOpen);

/// <summary>Lists the tutorial's tips, to be read again.</summary>
public sealed class TownTutorialReviewDialogLayer : ViewLayer<TownTutorialReviewDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Text countText = null!;

    public static TutorialReviewTips[] CreateTutorialReviewTipsModels() =>
    [
        .. MasterDataManager.Current.TutorialTips
            .Where(row => row.IsBeforeSignup || row.TutorialAfterSignup is { IsWithinPeriod: true })
            .OrderBy(row => row.Order)
            .Select(row => new TutorialReviewTips(row.TipsType, row.Title,
                row.IsBeforeSignup || EntityRepository.Get<PlayerTutorialEntity>()?.IsSequenceFinished(row.TutorialId) == true)),
    ];

    protected override void InitializeOnce()
    {
        var models = CreateTutorialReviewTipsModels();
        countText.Format(models.Count(model => model.IsOpen), models.Length);
        gridScroll.Fill<TutorialReviewTipsCell>(cell => cell.UpdateCell(models[cell.Index]));
        gridScroll.Setup(models.Length);
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.Open();
    }
}
