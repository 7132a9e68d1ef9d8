namespace Thandry.Services.Logs;

/// <summary>What those who only write business logs see of a logger.</summary>
public interface ILogModuleLogger
{
    void Debug(string tag, string message);
    void Info(string tag, string message);
    void Warning(string tag, string message);
    void Error(string tag, string message);
}
