namespace Pellox.Outside;

/// <summary>Once started it reports every exception by itself, with the attributes, the latest breadcrumbs and a picture.</summary>
public interface ICrashReportService
{
    /// <returns>Ends the reporting.</returns>
    IDisposable Start(Uri submissionUrl);

    void SetAttribute(string key, string? value);
    void LeaveBreadcrumb(string message);
    void Send(string message);
}
