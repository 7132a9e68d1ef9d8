/*
 * Fetches a pack, loads it in a job and then makes it current, with a toast for either outcome.
 */
namespace Pellox.Development;

/// <summary>Puts fetched tables in place of the published ones, until the game starts again.</summary>
public sealed class MasterDataTrial : Component
{
    public TextField urlField = null!;
    public UIToast toast = null!;

    public void Fetch() => RoutineRunner.Run(FetchAndUse(), toast);

    IEnumerator FetchAndUse()
    {
        var isStored = false;
        // Progress reaches 1 only after storing, so a failed fetch does not load an older copy,
        // and the tables in use stay.
        yield return DevInstantMasterDataLoader.Request(urlField.Value, Environment.Current.Name, progress => isStored = progress >= 1);
        var loading = Job.Run(() => isStored && DevInstantMasterDataLoader.GetBytes() is { } pack ? MasterDataManager.Load(pack) : null);
        yield return loading;
        loading.Result?.MakeCurrent();
        toast.Publish(LocalizationText.Get("dev.tables"), LocalizationText.Get(loading.Result is null ? "dev.failed" : "dev.tables.used"));
    }
}
