/*
 * Lists the prize models from Properties together with the player's point total, and scrolls to a
 * reached prize before the dialog opens. The cells read the models by index, so the grid's length
 * must be that of the same array. Comment and title are optional and go through TextOf.
 */
namespace Korvane.Common;

/// <summary>An event's prizes by points. It opens where the player stands, with the next few prizes in view.</summary>
public class CommonPointRewardDialogLayer : ViewLayer<PointRewardProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text pointLabelText = null!;
    public Text totalPointText = null!;
    public Text commentText = null!;
    public InfiniteGridScroll gridScroll = null!;

    protected override void InitializeOnce()
    {
        var models = Properties.Models;
        pointLabelText.SetLocalizationKey(Properties.PointLabelLocalizationKey);
        totalPointText.Value = LocalizationText.Format(Properties.PointValueLocalizationKey, Properties.TotalPoint);
        commentText.SetOrHide(TextOf(Properties.CommentLocalizationKey));
        gridScroll.Fill<CommonPointRewardCell>(cell =>
            cell.Setup(models[cell.Index], Properties.IconDisplayType, Properties.OverrideRequiredPointValueLocalization));
        gridScroll.Setup(models.Length);
        // Takes the first model with IsClearOrGet: flags of false, false, true give 2. If none has
        // it, ScrollToReached is given -1.
        gridScroll.ScrollToReached(Array.FindIndex(models, model => model.IsClearOrGet));
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
        dialog.Open(new(TextOf(Properties.TitleLocalizationKey)));
    }

    /// <summary>
    /// A null or empty key becomes null, which hides the comment and gives the dialog no title of
    /// its own.
    /// </summary>
    static string? TextOf(string? key) => string.IsNullOrEmpty(key) ? null : LocalizationText.Get(key);
}
