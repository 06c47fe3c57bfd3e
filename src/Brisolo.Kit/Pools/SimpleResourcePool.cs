namespace Vantrel.Util;

/// <summary>Assets of one type by their path. <see cref="Assets"/> makes each once and keeps it.</summary>
public static class SimpleResourcePool<T>
    where T : class
{
    public static T? GetResource(string resourcePath)
    {
        T? resource = Assets.Find<T>(resourcePath);
        if (resource == null)
            Log.Error($"[SimpleResourcePool<{typeof(T).Name}>.GetResource] 해당 경로의 리소스를 로드하지 못했습니다. path: {resourcePath}");
        return resource;
    }
}
